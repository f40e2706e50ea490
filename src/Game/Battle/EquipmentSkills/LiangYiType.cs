namespace Game.Battle;

/// <summary>The two forms of the yin and yang sword.</summary>
public static class LiangYiType
{
    public const int None = 0;
    public const int Yin = 1;
    public const int Yang = 2;
}
