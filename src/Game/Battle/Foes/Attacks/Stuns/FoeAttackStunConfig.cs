namespace Game.Battle;

/// <summary>The attack stuns the hero.</summary>
public sealed partial class FoeAttackStunConfig : NSConfigObject
{
    /// <summary>Seconds.</summary>
    [Read] public float duration { get; private set; }
}
