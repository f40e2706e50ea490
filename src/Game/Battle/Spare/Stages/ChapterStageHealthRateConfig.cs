namespace Game.Battle;

/// <summary>The factor for foes' health, from a certain stage on.</summary>
public sealed partial class ChapterStageHealthRateConfig : NSConfigObject
{
    [Read] public int startWave { get; private set; }

    [Read] public double healthRate { get; private set; } = 1;
}
