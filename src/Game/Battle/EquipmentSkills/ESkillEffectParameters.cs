namespace Game.Battle;

/// <summary>The result of an effect of the hero's equipment.</summary>
public partial class ESkillEffectParameters
{
    /// <summary>The first foe who was thrown into the air.</summary>
    public Foe? enemy { get; set; }

    /// <summary>All foes who were thrown into the air.</summary>
    public List<Foe> hitflyEnemys { get; set; } = [];

    /// <summary>All foes within the effect's reach.</summary>
    public List<Foe> effectTargets { get; set; } = [];

    public bool isJinGang { get; set; }
}
