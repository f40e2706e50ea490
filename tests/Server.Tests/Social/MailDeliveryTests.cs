/*
 * Plays mail through the real game windows and then checks the stored result. A test launches a
 * player, lets frames run until mail data arrives, taps through the list and letter windows, and
 * restarts with ComeBack to see what was saved. The operator's form is driven the same way, with
 * its mail arriving at the account that sent it. The last test skips the windows and compares the
 * hub's state with what the server classes read from the games.db file.
 */
using Microsoft.Data.Sqlite;

namespace Server.Tests;

public sealed class MailDeliveryTests : GameTest
{
    /// <summary>
    /// Reads the mail button's own controller, where index 1 is the dot, so the assertions cover
    /// what is drawn and not only the mail data.
    /// </summary>
    private static bool HasMail => Main.topNode.playerNode.mailBtn.hadNew.SelectedIndex == 1;

    [Fact]
    public void The_welcome_mail_has_a_dot_from_stage_ten_pays_once_and_stays_deleted()
    {
        Launch("player");
        PlayUntil(() => Hub.mailData.instanceCount == 1);
        Assert.False(HasMail);
        DevSteps.GoToStage(11);
        PlayUntil(() => HasMail && IsOnMainScreen);
        var keys = Hub.resourceCount(Resource.Key1);

        Tap(Main.topNode.playerNode.mailBtn);
        Tap(Open<MailWindow>().viewNode.list.GetItem(0)!);
        var letter = Open<MailInfoWindow>();
        Assert.True(HasMail); // he has read it, and left the key in it
        // The same button works twice: this tap claims the key and clears the dot, and the second
        // tap, once the reward window is gone, deletes the letter.
        Tap(letter.viewNode.okBtn);
        Assert.False(HasMail);
        Open<RewardWindow>().HideImmediately();
        Play(3);
        Tap(letter.viewNode.okBtn);
        Assert.Empty(Open<MailWindow>().mails);

        ComeBack();
        Play(3);
        Assert.Equal(keys + 1, Hub.resourceCount(Resource.Key1));
        // The deleted letter stays in the data with status Delete. Exactly one entry after the
        // restart means that the welcome mail was not handed out again.
        Assert.Equal(MailStatus.Delete, Assert.Single(Hub.mailData.instanceDatas).status);
        Assert.False(HasMail);
    }

    [Fact]
    public void An_energy_comes_by_mail_survives_a_restart_and_counts_when_claimed()
    {
        LaunchAs(SamplePlayer.Mid);
        Give("getResetEnergy", 2);
        Play(1);

        ComeBack();
        var mailbox = Open<MailWindow>();
        var before = Hub.totalEnergy(Energy.Reset);
        // The window has its own order of mails, so the row is looked up by the mail object
        // instead of assuming that it comes first.
        Tap(mailbox.viewNode.list.GetItem(mailbox.mails.IndexOf(Hub.rewardMailData.instanceDatas[0]))!);
        Tap(Open<MailInfoWindow>().viewNode.okBtn);

        Assert.Equal(before + 2, Hub.totalEnergy(Energy.Reset));
        Assert.Empty(Hub.rewardMailData.instanceDatas);
    }

    [Fact]
    public void What_the_operator_writes_arrives_after_a_first_try_was_refused()
    {
        StartServer(GameTables.Load(), mode: new ServerMode(HasConsole: true));
        Launch("operator");
        var view = Open(new MailSetWindow()).viewNode;
        var form = view.contentNode;
        form.titleNode.title.Text = "gift";
        Tap(view.okBtn); // for nobody
        Play(1);

        Tap(form.recieverNode.addBtn);
        // The account is entered twice, next to an entry "ab" and with both separators. Only one
        // name may remain in the list.
        Fill("inputField", $"ab; {Account.userId},{Account.userId}");
        Tap(((MailUI.MailSetPlayerAddNode)UIRoot.Instance.FindVisible("inputField")!.Parent!).closeButton);
        Assert.Equal([Account.userId!], form.recieverNode.nameList);
        Tap(form.titleNode.foreverCheckBox);
        Tap(form.rewardNode.addBtn);
        Tap(view.okBtn);

        PlayUntil(() => Hub.mailData.instanceCount == 2);
        var mail = Hub.mailData.instanceDatas[1];
        // No amount was typed, so 1000 gold is what a newly added reward row holds. The title
        // survived the refused try, as it was filled in only once.
        Assert.Equal(("gift", true, 1000), (mail.name, mail.forever, mail.rewards["gold"]));
    }

    [Fact]
    public void Others_see_a_player_as_his_game_saved_him()
    {
        LaunchAs(SamplePlayer.Mid);
        // Without pooling, disposing the connection really closes the file, so no handle is left
        // on the world's folder.
        using var database = new SqliteConnection($"Data Source={Path.Join(World.Folder, "games.db")};Pooling=False");
        database.Open();

        var profile = new Profiles(new SaveStore(), new Sessions(null!)).Of(database, Account.userId!)!;
        var outfit = new Outfits(new SaveStore()).Of(database, Account.userId!);

        Assert.Equal((Hub.playerData.showName, "100"), (profile.Name, profile.Infos["maxStage"]));
        // Sorted by slot because the comparison below is in order: Outfits has to list the pieces
        // by ascending type.
        var worn = Hub.heroData!.suitData!.equipments.OrderBy(slot => slot.Key).ToList();
        Assert.NotEmpty(worn);
        Assert.Equal(
            worn.Select(slot => (slot.Key, slot.Value.config.id, slot.Value.level, slot.Value.quality)),
            outfit.Worn.Select(piece => (piece.Type, piece.Id, piece.Level, piece.Quality)));
        Assert.Contains($"\"id\":{worn[0].Value.config.id},\"data\":{{", StringConvert.GZipDecompressString(outfit.Suits));
    }
}
