/*
 * Spoils the saved numbers of one clan member and checks that another member's client still lists
 * him and opens the windows that show him. The test reads the player's own save once through
 * GameOf and stores it unchanged for an honest member. For each absurd number it then saves a copy
 * altered by Numbers for the cheat, fetches the clan again and passes a row of windows to Look.
 */
using System.Text.Json;
using System.Text.RegularExpressions;
using FriendUI;
using Messages;

namespace Server.Tests;

/// <summary>What other players see of somebody whose saved game holds impossible numbers.</summary>
public sealed partial class ImpossibleMemberTests : ClanMemberTest
{
    [Fact]
    public void Impossible_numbers_of_one_member_spoil_no_list()
    {
        var honest = Join();
        var cheat = new ClanCaller(World);
        // The tuple is evaluated from left to right, so the application is there before the honest
        // member replies to it.
        Assert.Equal((0, 0), (cheat.Apply(Own.clanId), honest.Reply(Own.clanId, cheat.Id)));
        var game = GameOf(new Player(World.Running.Address, "") { Id = UserId, Token = HttpConfig.userToken! });
        honest.Save(game);
        var card = JsonParse.SerializeObject(Hub.getRankPlayerStatMessage());
        foreach (var number in (string[])["7", "1e308", "-2147483648", "2147483647"])
        {
            // Each copy is made from the unspoiled save, so the numbers do not pile up. The hero
            // table stays as it was.
            cheat.Save(game.Select(part => (part.Table, part.Table == "hero" ? part.Json : Numbers().Replace(part.Json, number))));
            // The old model is kept so that a different object proves the new answer has arrived.
            var last = Own.model;
            Http.clanGetRequest.request();
            PlayUntil(() => Own.model != last);
            Assert.Contains(honest.Id, Own.Lenders().Select(static lender => lender.UserId));

            var member = Own.mems[cheat.Id];
            foreach (var page in (string[])["Mem", "Trial", "Equipment", "Join"])
                Look(new ClanDetailWindow(Own, page));
            Look(new EquipmentSuitUseWindow());
            Look(new ClanMemPlayerInfoWindow(Own.model!, member, Own.model!.Player));
            Look(new RankPlayerWindow(
                new RankGetUserModel { UserId = cheat.Id, UserName = member.Name, Data = new() { Equipments = { member.Equipments } } },
                Numbers().Replace(card, number)));
            Look(new FriendInfoWindow(new FriendModel { UserId = cheat.Id, UserName = member.Name, Infos = { member.Infos } }));
        }

        // The save still holds the last number, 2147483647, when the suit is put on.
        Tap(Open(new EquipmentSuitUseWindow()).viewNode.list.Children.OfType<EquipmentUI.EquipmentSuitUseCellNode>().ElementAt(1).useBtn);
        Assert.Equal(cheat.Id, Fight.hero!.tryUseSuitUserId);
        Play(3);
    }

    private static void Look(Engine.UI.Window window)
    {
        Open(window);
        Play(0.5f);
        PopupManager.Instance.HideAllWindow();
    }

    /// <summary>The tables that others see something of.</summary>
    private static List<(string Table, string Json)> GameOf(Player player)
    {
        using var saved = JsonDocument.Parse(TestServer.Wait(player.Load));
        return
        [
            .. saved.RootElement.EnumerateObject().Where(static table => table.Name is "hero" or "equipment" or "player" or "chapter" or "house" or "sticker")
                .Select(static table => (table.Name, table.Value.GetRawText())),
        ];
    }

    /// <summary>
    /// Only a number directly after a key matches: with 7, {"a":-1.5,"b":[2]} becomes
    /// {"a":7,"b":[2]}.
    /// </summary>
    [GeneratedRegex(@"(?<="":)-?\d+(\.\d+)?")]
    private static partial Regex Numbers();
}
