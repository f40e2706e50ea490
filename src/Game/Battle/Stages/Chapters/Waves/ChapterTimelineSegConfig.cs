namespace Game.Battle;

/// <summary>Additional foes in bosses' stages and in trials, from a certain stage or level on.</summary>
public sealed class ChapterTimelineSegConfig : NSConfigObject
{
    /// <summary>The first stage, or level of a trial, for which this counts.</summary>
    public int startWave { get; private set; }

    public int timeline { get; private set; }

    public ChapterTimelineConfig? timelineConfig { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        startWave = parameters.intValue("startWave");
        timeline = parameters.intValue("timeline");
    }

    public void reload(ISimpleChapterConfigRoot configRoot)
    {
        timelineConfig = configRoot.timeline.GetValueOrDefault(timeline);
        if (timelineConfig == null)
            Log.Error($"bornTimeLine:{timeline} is null");
    }
}
