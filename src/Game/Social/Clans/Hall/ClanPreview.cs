using Messages;

namespace Game.Social;

/// <summary>All clan screens, first for a player without a clan, then for its leader.</summary>
public sealed class ClanPreview : PlayerPreview
{
    private ClanModel clan = null!;

    public ClanPreview() : base(SamplePlayer.Late)
    {
        Step("the page without a clan", () =>
        {
            clan = Pretend();
            Main.ShowClanPage();
        });
        Open("founding", () => new ClanCreateWindow());
        Open("the search", () => new ClanSearchWindow());
        Step("a clan is found", () => Top<ClanSearchWindow>().Finder.Show(Hub, [clan], ClanSearchType.Id));
        Open("seen from outside", () => new ClanInfoWindow(clan));
        Open("nobody to borrow from", () => new EquipmentSuitUseWindow());
        Open("the hall", () =>
        {
            Hub.TakeClan(clan);
            return new ClanSceneWindow(Hub.clanData);
        });
        Step("its gate", () => Top<ClanSceneWindow>().showAnim());
        foreach (var page in (string[])["Mem", "Trial", "Equipment", "Join"])
            Open($"details: {page}", () => new ClanDetailWindow(Hub.clanData, page));
        Open("a member", () => new ClanMemPlayerInfoWindow(clan, clan.Mems[1], clan.Player));
        Open("own tasks", () =>
        {
            Hub.clanData.perTaskList[0].setCanClaim();
            Hub.clanData.perTaskList[1].setCooldown();
            return new ClanTaskWindow(Hub.clanData);
        });
        Step("shared tasks", () => Top<ClanTaskWindow>().viewNode.status.SelectedPage = "mem");
        Open("the store", () => new ClanStoreWindow(Hub.clanData));
        Open("a ware", () => new ClanPurchaseWindow(Hub.clanData.store.storeModules[0].storeItems[0]));
        Open("asking for chips", () => new ClanDonateWindow(null));
        Open("borrowing", () => new EquipmentSuitUseWindow());
        Step("he takes the best loadout", () => Tap(
            Top<EquipmentSuitUseWindow>().viewNode.list.Children.OfType<EquipmentUI.EquipmentSuitUseCellNode>().ElementAt(1).useBtn));
        Expect("he is back on the road in it", () =>
            UIRoot.Instance.TopWindow == null && Main.uiNode.eduTab == EduTab.None && Main.battleObject.hero!.tryUseSuitData != null);
    }

    /// <summary>A clan with an applicant and an ally's mystery trial. Every member lends the player's own equipment.</summary>
    private static ClanModel Pretend()
    {
        var clan = ClanSample.Pretend(SamplePlayer.Late, Hub);
        clan.ApplyJoins.Add(new ClanMemModel { UserId = "applicant", Name = "[b]路過的[/b]", Infos = { ["aId"] = "5" } });
        clan.Mems[1].Infos["text"] = JsonParse.SerializeObject(Hub.getRankPlayerStatMessage());
        clan.Mems[1].Infos["tm"] = $"{NTPManager.Instance.time - 3 * IC.OneDay}";
        var worn = Hub.heroData.suitData!;
        clan.Mems[1].MysteryTrials["mystery1"] =
            new() { Module = "mystery1", Equipment = worn.weapon!.config.id, EndTime = NTPManager.Instance.time + IC.OneHour };
        var suit = JsonParse.SerializeObject(new Dictionary<string, object?>
        {
            ["1"] = new Dictionary<string, object?>
            {
                ["es"] = worn.equipments.ToDictionary(static slot => $"{slot.Key}", static object? (slot) =>
                    new Dictionary<string, object?> { ["id"] = slot.Value.config.id, ["data"] = slot.Value.toCacheData() }),
            },
        });
        foreach (var (place, member) in clan.Mems.Index())
            (member.Infos["aId"], member.Infos["suit"]) = ($"{place + 1}", StringConvert.GZipCompressString(suit));
        return clan;
    }
}
