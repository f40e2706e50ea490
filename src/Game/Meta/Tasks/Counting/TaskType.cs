namespace Game.Meta;

/// <summary>What tasks can count.</summary>
public static class TaskType
{
    public const int None = 0;
    public const int XL = 1; // training
    public const int SJMJ = 2; // book levels learned
    public const int HDZB = 3; // equipment gained
    public const int FB = 4; // trials entered
    public const int ST = 5; // breakthroughs
    public const int LW = 6; // resets
    public const int CZMJ = 7; // resets of the books
    public const int CQBX = 8; // chests opened
    public const int GKGG = 9; // tea breaks
    public const int TG = 10; // stages won
    public const int SYBS = 11; // gems spent
    public const int MRDL = 12; // logins
    public const int XXMJ = 13; // books learned
    public const int JBBOSS = 14; // bosses defeated
    public const int HDXF = 15; // inner arts gained
    public const int ZBSDMJ = 16; // equipment at its top level
    public const int ZBSX = 17; // stars added to equipment
    public const int TGGQ = 18; // a certain stage won
    public const int CFBJ = 19; // critical hits
    public const int JSXG = 20; // foes defeated
    public const int CGSB = 21; // dodges
    public const int GKQHGG = 22; // tea breaks for battle bonuses, except the speed-up
    public const int TGFB = 23; // a certain trial won
    public const int SJXF = 24; // levels of inner arts
    public const int SJWQ = 25; // levels of weapons
    public const int SJZB = 26; // levels of equipment
    public const int HDJB = 27; // gold earned
    public const int DTLW = 28; // resets on one day
    public const int DTHDJB = 29; // gold earned on one day
    public const int DTCQBX = 30; // chests opened on one day
    public const int MRRW = 31; // daily tasks
    public const int MZRW = 32; // weekly tasks
    public const int SYJB = 33; // gold spent
    public const int ZZGJSG = 34; // foes defeated during auto-attack
    public const int YYXF = 35; // inner arts learned
    public const int YYMJXF = 36; // inner arts at their top level
    public const int CZMPMJ = 37; // resets of the sect books
    public const int WQSLD = 38; // the level in a kind of weapon: only a condition, nothing reports it
    public const int DSGW = 39; // purchases from the merchant
    public const int XLD = 40; // the highest level of a training
    public const int FJZB = 41; // equipment taken apart
    public const int PVPFS = 42; // points in the arena
    public const int PVP = 43; // fights in the arena
    public const int DTDSGW = 44; // purchases from the merchant on one day
    public const int DTPVP = 45; // fights in the arena on one day
    public const int HD3XYSZB = 46; // equipment gained, of three stars or more
    public const int GKSBSGG = 47; // tea breaks for the speed-up
    public const int SJZBCT = 48; // levels of weapon skills
    public const int GMZTLB = 49; // nothing reports it; as a guide it leads to the packs
    public const int SJ3XYSZB = 50; // levels of equipment with three stars or more
    public const int HCZBHCL = 51; // merges
    public const int DTGKGG = 52; // tea breaks on one day
    public const int MPDZ = 53; // meditations in the clan
    public const int MPFB = 54; // nothing reports it
    public const int MPRW = 55; // tasks of the clan claimed
    public const int WQDZ = 56; // levels smithed
    public const int SPFB = 57; // chip trials entered
    public const int YL = 58; // moves in the tour
    public const int SJTZ = 59; // different stickers owned: a total, for the rule "max"
    public const int YQHY = 60; // friends invited with a link
    public const int DTZXSC = 61; // minutes played on one day
    public const int SPHCZB = 62; // equipment made from chips
    public const int SPHCWQ = 63; // weapons made from chips
    public const int SPHCFJ = 64; // gear made from chips
    public const int TGMAX = 65; // the highest stage
    public const int DTMRDL = 1000; // logins on one day

    /// <summary>The types by their names in the configuration, which are those of the constants.</summary>
    public static IReadOnlyDictionary<string, int> Types { get; } =
        typeof(TaskType).GetFields()
            .ToDictionary(static constant => constant.Name, static constant => (int)constant.GetRawConstantValue()!);

    public static int GetType(string? word) => Types.GetValueOrDefault(word ?? "", None);
}
