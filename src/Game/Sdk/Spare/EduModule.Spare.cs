/*
 * Lists module keys as constants. Each value is the constant's name with a small first letter,
 * except PTT, which is small throughout; nameof would therefore give a different string wherever
 * case matters.
 */
namespace Game.Sdk;

partial class EduModule
{
    public const string UserBase = "userBase";
    public const string UnlockSystem = "unlockSystem";
    public const string SkinOther = "skinOther";
    public const string BattleTip = "battleTip";
    public const string HeroDialogue = "heroDialogue";
    public const string Beta = "beta";
    public const string Call2 = "call2";
    public const string Call3 = "call3";
    public const string Fix = "fix";
    public const string ClrOrder = "clrOrder";
    public const string SvrOrder = "svrOrder";
    public const string PTT = "ptt";
    public const string Statistic = "statistic";
    public const string SysLogic = "sysLogic";
    public const string TestChapter = "testChapter";
}
