namespace Game.Battle;

/// <summary>How many foes a timeline brings, from a certain stage on.</summary>
public sealed class ChapterCountConfig : NSObject
{
    /// <summary>The first stage for which this counts, from 1.</summary>
    public int startWave { get; private set; }

    public int count { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        startWave = parameters.intValue("startWave");
        count = parameters.intValue("count");
    }
}
