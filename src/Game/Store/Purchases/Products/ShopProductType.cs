namespace Game.Store;

/// <summary>The types of products, which determine the feature that delivers an order.</summary>
public static class ShopProductType
{
    public const string gem = "gem";
    public const string gold = "gold";
    public const string energy = "energy";
    public const string battlePass = "battlePass";
    public const string loginBonus = "loginBonus";
    public const string trialBonus = "trialBonus";
    public const string equipmentBonus = "equipmentBonus";
    public const string signIn = "signIn";
    public const string bounty = "bounty";
    public const string NoviceTask = "noviceTask";

    // The first and second paid track of each pass
    public const string WYBZ = "wybz", WYBZ2 = "wybz2";
    public const string LYBZ = "lybz", LYBZ2 = "lybz2";
    public const string YYBZ = "yybz", YYBZ2 = "yybz2";
    public const string QYBZ = "qybz", QYBZ2 = "qybz2";
    public const string YingYueBZ = "yingyuebz", YingYueBZ2 = "yingyuebz2";
    public const string TJBZ = "tjbz", TJBZ2 = "tjbz2";
    public const string XYBZ = "xybz", XYBZ2 = "xybz2";
    public const string ZYBZ = "zybz", ZYBZ2 = "zybz2";
    public const string PXBZ = "pxbz", PXBZ2 = "pxbz2";
    public const string ZRBZ = "zrbz", ZRBZ2 = "zrbz2";
    public const string DDBZ = "ddbz", DDBZ2 = "ddbz2";

    public const string WeekHD1P1 = "weekHD1P1", WeekHD1P2 = "weekHD1P2";

    // Prefixes: the rest of the type names the event or the pack
    public const string signInHD = "signInHD";
    public const string JXHL = "jxhl";
    public const string WYHD = "wyhd";
    public const string SummerHd = "xrhd";
    public const string ChainedGiftHD = "cgifthd";
    public const string ChainedGiftHD2 = "cgifthdV2";
    public const string BeginnersPack = "beginnersGift";
    public const string XMWC = "xmwc";
    public const string YLXX = "ylxx";
    public const string XTJTrialPack = "xtjtrialPack";
}
