namespace Game.Core;

/// <summary>The sounds that code plays by name.</summary>
public static class CommonDefine
{
    public const string PopupWindowSFX = "PopupWindow";
    public const string ButtonClickSFX = "ButtonClick";
    public const string LoadingSFX = "Loading";
    public const string ShopBGMSFX = "ShopBGM";

    public static readonly string EducationBGM = "EducationBGM";
    public static readonly string BattleBGM = "BattleBGM";
    public static readonly string ShakeAnimate = "ShakeAnimate";
    public static readonly string HeroDieSFX = "HeroDie";
    public static readonly string RetreatSFX = "Retreat";
    public static readonly string MonsterAttackSFX = "MonsterAttack";
    public static readonly string HeroAttackSFX = "HeroAttack";
    public static readonly string HeroAttackOverlaySFX = "HeroAttackOverlay";
    public static readonly string HeroAttackOverlayBySwordSFX = "HeroAttackOverlayBySword";
    public static readonly string HeroAttackOverlayByKnifeSFX = "HeroAttackOverlayByKnife";
    public static readonly string HeroAttackOverlayThicknessSFX = "HeroAttackOverlayThickness";
    public static readonly string HitSFX = "Hit";
    public static readonly string HitBySwordAndKnifeSFX = "HitBySwordAndKnife";
    public static readonly string DongfengjianfaSFX = "Dongfengjianfa";
    public static readonly string JinzhongzhaobeidaSFX = "Jinzhongzhaobeida";
    public static readonly string JinzhongzhaochuxianSFX = "Jinzhongzhaochuxian";
    public static readonly string JulangdaofaSFX = "Julangdaofa";
    public static readonly string XianjingbaozhaSFX = "Xianjingbaozha";
    public static readonly string BuzhixianjingSFX = "Buzhixianjing";
}
