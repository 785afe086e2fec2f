import { useEffect, useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Picture, pictureSize } from '@/components/ui/Picture';

export interface PictureTemplate {
  content?: string | null;
  imgWidth?: number | null;
  imgHeight?: number | null;
}

interface Props {
  /** Keep its identity stable. */
  templates: PictureTemplate[];
  width: number;
  spinnerColor: string;
  /** Gets the addresses of all pictures. */
  onPress: (images: string[]) => void;
}

const ratioOf = async ({ content, imgWidth, imgHeight }: PictureTemplate) => {
  if (Number(imgWidth) > 0 && Number(imgHeight) > 0) return Number(imgHeight) / Number(imgWidth);
  const size = await pictureSize(content ?? '').catch(() => undefined);
  return size?.width ? size.height / size.width : undefined;
};

/** A wine's long pictures. Those without a size are measured one at a time, and left out when that fails. */
export const TemplatePictures = ({ templates, width, spinnerColor, onPress }: Props) => {
  const [ratios, setRatios] = useState<(number | undefined)[]>([]);
  useEffect(() => {
    let isCurrent = true;
    const measure = async () => {
      for (const [index, template] of templates.entries()) {
        const ratio = template.content ? await ratioOf(template) : undefined;
        if (!isCurrent) return;
        setRatios(known => [...known.slice(0, index), ratio]);
      }
    };
    measure();
    return () => {
      isCurrent = false;
    };
  }, [templates]);

  return templates.map(({ content }, index) => {
    const ratio = ratios[index];
    const hasFailed = index < ratios.length && !ratio;
    if (!content || hasFailed) return null;
    if (!ratio) return <ActivityIndicator key={index} color={spinnerColor} style={{ height: width / 2 }} />;
    return (
      <Button
        key={index}
        label="查看大图"
        guard="main"
        activeOpacity={1}
        onPress={() => onPress(templates.flatMap(template => template.content || []))}
      >
        <Picture source={content} style={{ width, height: Math.floor(width * ratio) }} />
      </Button>
    );
  });
};
