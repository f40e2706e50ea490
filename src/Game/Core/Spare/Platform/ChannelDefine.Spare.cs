namespace Game.Core;

partial class ChannelDefine
{
    public const string ChannelTypeUnity = "unity";
    public const string ChannelTypeOppo = "oppo";
    public const string ChannelTypeVivo = "vivo";
    public const string ChannelTypeHuaWei = "huawei";
    public const string ChannelTypeXiaoMi = "xiaomi";
    public const string ChannelTypeAppleStore = "applestore";
    public const string ChannelTypeYingYongBao = "yingyongbao";
    public const string ChannelTypeWX = "wx";
    public const string ChannelTypeDY = "dy";
    public const string ChannelDirOppo = "Oppo";
    public const string ChannelDirVivo = "Vivo";
    public const string ChannelDirHuaWei = "HuaWei";
    public const string ChannelDirXiaoMi = "XiaoMi";
    public const string ChannelDirAppleStore = "AppleStore";
    public const string ChannelDirGooglePlay = "GooglePlay";
    public const string ChannelDirYingYongBao = "YingYongBao";
    public const string ThirdTypeOppo = "oppo";
    public const string ThirdTypeVivo = "vivo";
    public const string ThirdTypeHuaWei = "huawei";
    public const string ThirdTypeXiaoMi = "xiaomi";
    public const string ThirdTypeWeiXin = "weixin";
    public const string ThirdTypeFacebook = "facebook";
    public const string ThirdTypeQQ = "qq";
    public const string AndroidChinaServerName = "ChinaServer";
    public const int ThirdLoginTypeQQ = 1;
    public const int ThirdLoginTypeWeiXin = 2;
}
