namespace Game.Battle;

/// <summary>Settings of <see cref="FoeBlinkAttack"/>.</summary>
public partial class FoeBlinkAttackConfig : FoeAttackConfig
{
    /// <summary>The least number of seconds for which the foe is gone.</summary>
    [Read] public float disappearTime { get; private set; }

    [Read] public string disappearAni { get; protected set; } = "jump1";
}
