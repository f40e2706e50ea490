namespace Game.Battle;

/// <summary>What a skill of the hero's equipment just did.</summary>
public partial class ESkillEffectParameters
{
    /// <summary>The first that was thrown into the air.</summary>
    public Foe? enemy { get; set; }

    /// <summary>All that were.</summary>
    public List<Foe> hitflyEnemys { get; set; } = [];

    /// <summary>All within reach.</summary>
    public List<Foe> effectTargets { get; set; } = [];

    public bool isJinGang { get; set; }
}
