namespace Game.Battle;

/// <summary>How many foes a timeline brings from some stage on.</summary>
public sealed class ChapterCountConfig : NSObject
{
    /// <summary>The first stage it counts for, from 1.</summary>
    public int startWave { get; private set; }

    public int count { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        startWave = parameters.intValue("startWave");
        count = parameters.intValue("count");
    }
}
