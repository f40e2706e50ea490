namespace Game.Battle;

/// <summary>The factor for foes' health, from a certain stage on.</summary>
public sealed class ChapterStageHealthRateConfig : NSConfigObject
{
    public int startWave { get; private set; }

    public double healthRate { get; private set; } = 1;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        startWave = parameters.intValue("startWave");
        healthRate = parameters.doubleValue("healthRate", 1);
    }
}
