namespace Game.Battle;

/// <summary>Whether a foe has avatars, or is one.</summary>
public enum FoeAvatarType
{
    None = 0,
    Main = 1,
    Avatar = 2,
}
