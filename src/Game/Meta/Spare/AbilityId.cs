namespace Game.Meta;

/// <summary>The ids of three abilities.</summary>
public static class AbilityId
{
    public const int charge = 1001;
    public const int charge2 = 1002;
    public const int backIncreaseAttack = 1003;
}
