namespace Game.Battle.Skills;

/// <summary>Shows that a unit is hurt while its figure goes on with what it does.</summary>
// TODO: unit effects
public partial class UnitHurtMixSkill : SkillInterval
{
    /// <summary>Shows the figure as it would be without them.</summary>
    public void removeAllMixAnimation() { }
}
