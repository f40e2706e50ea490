namespace Game.Battle;

/// <summary>Whether a foe has avatars, or is one.</summary>
public static class FoeAvatarType
{
    public const int None = 0;
    public const int Main = 1;
    public const int Avatar = 2;
}
