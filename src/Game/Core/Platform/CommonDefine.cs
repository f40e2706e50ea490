namespace Game.Core;

/// <summary>The sounds that code plays by name.</summary>
public static partial class CommonDefine
{
    public const string PopupWindowSFX = "PopupWindow";
    public const string ButtonClickSFX = "ButtonClick";
    public const string ShopBGMSFX = "ShopBGM";

    public static readonly string EducationBGM = "EducationBGM";
    public static readonly string BattleBGM = "BattleBGM";
    public static readonly string ShakeAnimate = "ShakeAnimate";
    public static readonly string DongfengjianfaSFX = "Dongfengjianfa";
    public static readonly string JinzhongzhaochuxianSFX = "Jinzhongzhaochuxian";
    public static readonly string XianjingbaozhaSFX = "Xianjingbaozha";
    public static readonly string BuzhixianjingSFX = "Buzhixianjing";
}
