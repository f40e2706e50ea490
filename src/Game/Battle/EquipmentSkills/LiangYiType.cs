namespace Game.Battle;

/// <summary>The two forms of the yin and yang sword.</summary>
public enum LiangYiType
{
    None = 0,
    Yin = 1,
    Yang = 2,
}
