namespace Game.Battle;

/// <summary>Lets the foe end itself when its attacks together have taken a number of seconds.</summary>
public sealed partial class FoeAttackSuicideConfig : NSObject
{
    [Read] public float duration { get; private set; }
}
