namespace Game.Battle;

/// <summary>After so many hits the foe rolls away.</summary>
public sealed partial class FoeRollHurtConfig : NSConfigObject
{
    [Read] public int count { get; private set; }
}
