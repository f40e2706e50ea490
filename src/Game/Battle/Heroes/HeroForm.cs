namespace Game.Battle;

/// <summary>The forms that the hero can have for a while.</summary>
public enum HeroForm
{
    None = 0,
    FQY = 1,
    JinGang = 2,
    InBaGua = 3,
    LongHun = 4,
}
