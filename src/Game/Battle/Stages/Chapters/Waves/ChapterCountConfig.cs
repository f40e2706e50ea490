namespace Game.Battle;

/// <summary>How many foes a timeline brings, from a certain stage on.</summary>
public sealed partial class ChapterCountConfig : NSObject
{
    /// <summary>The first stage for which this counts, from 1.</summary>
    [Read] public int startWave { get; private set; }

    [Read] public int count { get; private set; }
}
