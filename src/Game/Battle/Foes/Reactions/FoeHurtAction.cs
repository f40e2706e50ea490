namespace Game.Battle;

/// <summary>What a foe does when it was hit too often.</summary>
public static class FoeHurtAction
{
    public const string jump = "jump";
    public const string attack = "attack";
    public const string away = "away";
}
