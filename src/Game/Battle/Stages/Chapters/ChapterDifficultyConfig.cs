namespace Game.Battle;

/// <summary>How strong foes are from a certain stage on: factors for their own values, and amounts that are added.</summary>
public sealed class ChapterDifficultyConfig : NSConfigObject
{
    /// <summary>The first stage for which this counts, from 1.</summary>
    public int startWave { get; set; }

    public double health { get; set; }

    public double attack { get; set; }

    public double healthRate { get; set; } = 1;

    public double attackRate { get; set; } = 1;

    /// <summary>The share of the effects on a foe that it removes with its <see cref="FoeClearBuffAttack"/>.</summary>
    public float clearRate { get; set; } = 1;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        startWave = parameters.intValue("startWave");
        health = parameters.doubleValue("health");
        attack = parameters.doubleValue("attack");
        healthRate = parameters.doubleValue("healthRate", 1);
        attackRate = parameters.doubleValue("attackRate", 1);
        clearRate = parameters.floatValue("clearRate", 1);
    }

    internal void MultiplyHealth(double times)
    {
        healthRate *= times;
        health *= times;
    }

    internal void MultiplyAttack(double times)
    {
        attackRate *= times;
        attack *= times;
    }
}
