namespace Game.Meta;

/// <summary>The experience that each level takes, from a certain level on.</summary>
public sealed partial class WeaponExpConfig : NSConfigObject
{
    [Read] public int level { get; private set; }

    [Read] public int count { get; private set; }
}
