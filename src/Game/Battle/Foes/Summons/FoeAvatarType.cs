namespace Game.Battle;

/// <summary>What a foe is among its likenesses.</summary>
public static class FoeAvatarType
{
    public const int None = 0;
    public const int Main = 1;
    public const int Avatar = 2;
}
