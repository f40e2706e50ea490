namespace Game.Battle;

/// <summary>The forms that the hero can have for a while.</summary>
public static class HeroForm
{
    public const int None = 0;
    public const int FQY = 1;
    public const int JinGang = 2;
    public const int InBaGua = 3;
    public const int LongHun = 4;
}
