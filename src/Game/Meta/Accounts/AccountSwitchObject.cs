namespace Game.Meta;

/// <summary>One of the two saved games between which the player chooses.</summary>
public sealed record AccountSwitchObject
{
    private const int LockSeconds = 7 * 86400;
    private const int FewChests = 6;

    private static readonly int[] SingleChests = [4, 10, 10000, 10001, 10002, 10003];
    private static readonly int[] TenChests = [8, 11000, 11001, 11002, 11003];

    /// <summary>Whether this is the game that is being played.</summary>
    public bool self { get; init; }

    public string? userId { get; init; }

    public string title { get; init; } = "";

    public int lastLoginTime { get; init; }

    /// <summary>Server time of the first query for this account; 0 if unknown.</summary>
    public int firstQueryTime { get; init; }

    public int payCount { get; init; }

    public required PlayerData playerData { get; init; }

    public required ResourceDataRoot resourceDataRoot { get; init; }

    public required EquipmentDataRoot equipmentDataRoot { get; init; }

    public required ChapterDataRoot chapterDataRoot { get; init; }

    public required StoreDataRoot storeDataRoot { get; init; }

    /// <summary>All weapons and gear, best first.</summary>
    public IEnumerable<EquipmentInstance> Equipment =>
        from kind in equipmentDataRoot.dataList
        from piece in kind.instanceDatas
        orderby piece.quality descending, piece.level descending
        select piece;

    public static AccountSwitchObject Here(EducationData data) => new()
    {
        self = true,
        userId = data.accountData!.userId,
        title = LocalizedUtils.StringForKey("当前的存档"),
        lastLoginTime = Math.Max(
            data.accountData.lastLoginTime, data.accountData.registerTime), // at the first login there is no earlier one
        playerData = data.playerData,
        resourceDataRoot = ResourceDataHandler.Instance.dataRoot,
        equipmentDataRoot = data.equipmentDataRoot,
        chapterDataRoot = ChapterDataHandler.Instance.dataRoot,
        storeDataRoot = data.storeDataRoot,
    };

    /// <param name="facts">The server's data of the account.</param>
    /// <param name="userJson">The compressed tables of the saved game.</param>
    public static AccountSwitchObject There(string title, Dictionary<string, object?>? facts, string userJson)
    {
        var tables = JsonParse.DeserializeObject<Dictionary<string, object?>>(
            StringConvert.GZipDecompressString(userJson)).dictionaryValue("data");
        return new AccountSwitchObject
        {
            userId = facts.stringValue("userId", null),
            title = title,
            lastLoginTime = facts.intValue("lastLoginTime"),
            firstQueryTime = facts.intValue("firstQueryTime"),
            payCount = facts.intValue("payCount"),
            playerData = Read(PlayerDataHandler.Instance),
            resourceDataRoot = Read(ResourceDataHandler.Instance),
            equipmentDataRoot = Read(EquipmentDataHandler.Instance),
            chapterDataRoot = Read(ChapterDataHandler.Instance),
            storeDataRoot = Read(StoreDataHandler.Instance),
        };

        B Read<A, B, C>(SimpleDataHandler<A, B, C> module)
            where A : NSObject, new()
            where B : UnitSimpleData<A>, new()
            where C : SimpleDataHandler<A, B, C>, new()
        {
            var root = new B();
            root.reloadData(tables.dictionaryValue(module.module), module.configRoot);
            return root;
        }
    }

    /// <summary>
    /// Whether the game looks as if made for sale: a five-star weapon after few chests, and nothing ever paid. It is locked for a
    /// week.
    /// </summary>
    public bool IsLocked(int now) =>
        firstQueryTime > 0 && payCount < 1 && now - firstQueryTime < LockSeconds
        && Equipment.Any(static piece => piece.config is { isWeapon: true, quality.id: EquipmentQuality.Q5 })
        && Bought(SingleChests) + 10 * Bought(TenChests) <= FewChests;

    private int Bought(int[] offers) => offers.Sum(id => storeDataRoot.datas.GetValueOrDefault(id)?.totalPurchaseCount ?? 0);
}
