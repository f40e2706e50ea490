namespace Game.Battle;

/// <summary>How strong foes are from some stage on: so many times what they are by nature, and so much more.</summary>
public sealed class ChapterDifficultyConfig : NSConfigObject
{
    /// <summary>The first stage it counts for, from 1.</summary>
    public int startWave { get; set; }

    public double health { get; set; }

    public double attack { get; set; }

    public double healthRate { get; set; } = 1;

    public double attackRate { get; set; } = 1;

    /// <summary>For attacks that take the hero's effects away.</summary>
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
