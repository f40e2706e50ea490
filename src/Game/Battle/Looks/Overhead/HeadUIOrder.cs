namespace Game.Battle;

/// <summary>The displays over a unit's head, from the lowest to the highest.</summary>
public static partial class HeadUIOrder
{
    public const int None = 0;
    public const int Counter = 1;
    public const int Health = 3;
    public const int Shield = 4;
    public const int Buff = 5;
    public const int Text = 6;
}
