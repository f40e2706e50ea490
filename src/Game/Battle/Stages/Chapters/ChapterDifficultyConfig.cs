namespace Game.Battle;

/// <summary>How strong foes are from a certain stage on: factors for their own values, and amounts that are added.</summary>
public sealed partial class ChapterDifficultyConfig : NSConfigObject
{
    /// <summary>The first stage for which this counts, from 1.</summary>
    [Read] public int startWave { get; set; }

    [Read] public double health { get; set; }

    [Read] public double attack { get; set; }

    [Read] public double healthRate { get; set; } = 1;

    [Read] public double attackRate { get; set; } = 1;

    /// <summary>The share of the effects on a foe that it removes with its <see cref="FoeClearBuffAttack"/>.</summary>
    [Read] public float clearRate { get; set; } = 1;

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
