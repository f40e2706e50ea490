namespace Game.Battle.Bullets;

/// <summary>What ends a bullet.</summary>
// TODO: bullets - as configuration calls them
public static partial class BulletDeleteType
{
    public const int none = 0;
    public const int moveRange = 1;
    public const int rearchTarget = 2;
    public const int contact = 3;
}
