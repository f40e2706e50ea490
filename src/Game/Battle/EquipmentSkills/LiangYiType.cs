namespace Game.Battle;

/// <summary>Which of its two sides the yin and yang sword shows.</summary>
public static class LiangYiType
{
    public const int None = 0;
    public const int Yin = 1;
    public const int Yang = 2;
}
