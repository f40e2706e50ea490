namespace Game.Battle.Skills;

/// <summary>Counts down how long the hero is stunned.</summary>
// TODO: unit effects - what is seen of it, and the time after it in which he can't be stunned again
public partial class HeroStunSkill : SkillInterval
{
    /// <summary>He was stunned a moment ago.</summary>
    public bool ingoreStun { get; private set; }

    public void stunPrepare(float effectTime) { }

    public override bool isDone() => false;
}
