/*
 * Checks the clan's chat from both ends: the game's chat window, opened by OpenChat, and plain
 * callers who read the history at the server. Tests of the window wait with PlayUntil for what the
 * game does itself, and with AwaitLines for lines that come over the long poll. Tests of lost
 * answers send the game through a FaultyServer for one tap and then back to the good address. The
 * last two need no game and check the server's rules on access, content, pace and age. The history
 * lists the newest line first.
 */
using System.Diagnostics;
using ClanUI;

namespace Server.Tests;

/// <summary>The chat in the clan's hall, and who may read and write it.</summary>
public sealed class ClanChatTests : ClanMemberTest
{
    [Fact]
    public void Lines_arrive_at_once_as_typed_also_after_the_server_was_away()
    {
        var leader = Join();
        var chat = OpenChat();
        Assert.Contains("加入了門派", Assert.Single(chat.finalMessages).finalText);

        Fill("userNameLabel", "hello");
        Press(Key.Enter);
        PlayUntil(() => chat.textNode.userNameLabel.Text == "");
        // Compares the whole stored text, so name, avatar and role have to be there as well as the
        // words.
        Assert.Equal($$"""{"t":0,"n":"{{Hub.playerData.showName}}","aId":{{Hub.playerData.curAvatar!.id}},"rId":2,"txt":"hello"}""",
            leader.Chat(ChatHttp.History, Own.clanId).Lines[0].Text);

        leader.Say(Own.clanId, "[b]<img src='x'/>");
        AwaitLines(chat, 3);
        // Item 2 is the third line, after the notice and "hello". The markup is escaped for
        // display, so another member's tags are shown as text and not carried out.
        Assert.Equal(@"\[b]\<img src='x'/>", ((ClanChatContentCellNode)chat.msgList.GetItem(2)!).textLabel.Text);

        // The open window has to find its way back to the restarted server by itself; nothing here
        // opens it again.
        World.RestartAndWait();
        leader.Say(Own.clanId, "back");
        AwaitLines(chat, 4);

        ComeBack();
        // A new start of the game has no lines in memory, so the four have to come from the
        // server's history.
        PlayUntil(() => Own.model != null);
        Assert.Equal(4, OpenChat().finalMessages.Count);
    }

    [Fact]
    public void A_line_that_was_not_delivered_stays_in_the_input_and_a_notice_leaves_it_there()
    {
        Join();
        var chat = OpenChat();
        Fill("userNameLabel", "hello");
        Failures.Set("chat-send");
        Tells("訊息沒能送出，請重試", () =>
        {
            Tap(chat.okBtn);
            Frames(2);
        });
        Failures.Set();

        // Gaining this equipment puts a notice into the chat, a line that he didn't type. Its
        // arrival must not empty the input as the arrival of his own line does.
        Hub.addEquipmentInstance(Hub.equipmentDataRoot.dataList.First(kind => kind.config.quality.id == 4).id, "test");
        AwaitLines(chat, 2);
        Assert.Equal(("hello", true), (chat.textNode.userNameLabel.Text, chat.okBtn.Touchable));
        Assert.Equal(TimMsgObj.MsgIdGetQ5Equipment, chat.finalMessages[1].mId);
    }

    /// <summary>He presses again when he reads that it failed.</summary>
    [Theory, Call("chat/send")]
    public void A_line_without_an_answer_is_said_once(string call)
    {
        var leader = Join();
        var (chat, good) = (OpenChat(), World.Running.Address);
        using var line = new FaultyServer(good) { FaultyCall = call.Replace("/", "/api/v1/") };
        string[] said = ["hm", "hm", "hm?", "ah"];
        // Pairs each text with a fault. "hm" comes twice in a row, so the game must tell a
        // repeated press from the same words said anew.
        foreach (var (text, fault) in said.Zip((Fault[])[Fault.Cut, Fault.Gone, Fault.Late, Fault.Twice]))
        {
            (line.Fault, chat.textNode.userNameLabel.Text) = (fault, text);
            HttpConfig.UseServer(line.Address);
            Tap(chat.okBtn);
            PlayUntil(() => chat.okBtn.Touchable);
            // The faulty line serves just the one tap; the second press goes to the good server.
            HttpConfig.UseServer(good);
            // Sent twice, the line still gets its answer and the input is emptied. With the other
            // three faults the text stays, and he presses again.
            Assert.Equal(fault == Fault.Twice ? "" : text, chat.textNode.userNameLabel.Text);
            if (fault != Fault.Twice)
                Tap(chat.okBtn);
            PlayUntil(() => chat.textNode.userNameLabel.Text == "");
            Time.MoveClock(TimeSpan.FromSeconds(9)); // he may not talk too fast
        }

        // Comes after all has been said, so a delayed delivery that added a line or changed the
        // order would show below.
        line.Deliver(0);
        // The oldest line is the notice that he joined; it is dropped and the rest is turned into
        // the order of speaking.
        Assert.Equal(said, leader.Chat(ChatHttp.History, Own.clanId).Lines.SkipLast(1).Reverse()
            .Select(static one => JsonParse.DeserializeObject(one.Text).stringValue("txt", "")));
    }

    [Fact]
    public void The_same_words_are_said_again_once_he_has_deleted_those_without_an_answer()
    {
        var leader = Join();
        var (chat, good) = (OpenChat(), World.Running.Address);
        using var line = new FaultyServer(good) { FaultyCall = "chat/api/v1/send", Fault = Fault.Cut };
        Fill("userNameLabel", "hm");
        HttpConfig.UseServer(line.Address);
        Tap(chat.okBtn);
        PlayUntil(() => chat.okBtn.Touchable);
        HttpConfig.UseServer(good);

        // Typing anew makes it a new line, although the words are equal. Left untouched in the
        // input, the same text would count as a repeat.
        Fill("userNameLabel", "hm");
        Tap(chat.okBtn);
        PlayUntil(() => chat.textNode.userNameLabel.Text == "");
        Assert.Equal(3, leader.Chat(ChatHttp.History, Own.clanId).Lines.Count); // with the notice that he has joined
    }

    [Fact]
    public async Task Who_is_expelled_can_neither_read_nor_write_and_who_leaves_is_announced()
    {
        ClanCaller leader = new(World), expelled = new(World), leaving = new(World), stranger = new(World);
        var clan = leader.Found("Tea House", expelled, leaving);
        stranger.Found("Inn");
        // The poll is opened before the expulsion and awaited after the next line, so it shows
        // that a listener who was let in earlier gets nothing said later.
        var listening = expelled.BeginChat(ChatHttp.Listen, clan);
        leader.Remove(clan, expelled.Id);
        leader.Say(clan, "at last");

        Assert.Equal((ChatCode.NotAllowed, 0), ((await listening).Baseinfo.Status, (await listening).Lines.Count));
        // The stranger leads a clan of his own, so membership in some clan must not be enough.
        foreach (var path in (string[])[ChatHttp.History, ChatHttp.Listen, ChatHttp.Send, ChatHttp.Join, ChatHttp.Delete])
            Assert.All([expelled, stranger],
                one => Assert.Equal(ChatCode.NotAllowed, one.Chat(path, clan, """{"txt":"x"}""").Baseinfo.Status));

        leaving.Remove(clan, leaving.Id);
        var last = leader.Chat(ChatHttp.History, clan).Lines[0];
        // The closing brace belongs to the check: without it, a number such as 12 would match as
        // well.
        Assert.Equal((leaving.Id, true), (last.Sender, last.Text.EndsWith("\"mId\":1}", StringComparison.Ordinal)));
    }

    [Fact]
    public void The_server_says_who_speaks_and_limits_what_and_how_fast()
    {
        ClanCaller leader = new(World), disciple = new(World);
        var clan = leader.Found("Tea House", disciple);
        // Claims a false name, role and message number. The server keeps the words without the
        // line break, puts in the role itself and leaves out the number, as the end of the text
        // shows.
        var line = disciple.Chat(ChatHttp.Send, clan, """{"t":0,"n":"The leader","rId":1,"txt":"a\nb","mId":9}""").Lines.Single();
        Assert.Equal(disciple.Id, line.Sender);
        Assert.DoesNotContain("The leader", line.Text);
        Assert.EndsWith("\"rId\":2,\"txt\":\"ab\"}", line.Text);

        (string Payload, int Code)[] refused =
        [
            ("no JSON", ChatCode.BadLine), ("""{"txt":" "}""", ChatCode.BadLine),
            ($$"""{"txt":"{{new string('x', 2048)}}"}""", ChatCode.BadLine),
            ("""{"t":1,"mId":2,"txt":"x"}""", ChatCode.NotAllowed), ("""{"t":1,"mId":7,"txt":"x"}""", ChatCode.NotAllowed),
            ("""{"t":1,"mId":4,"txt":"Free gems"}""", ChatCode.NotAllowed),
        ];
        Assert.All(refused, one => Assert.Equal(one.Code, disciple.Chat(ChatHttp.Send, clan, one.Payload).Baseinfo.Status));
        // With the accepted line above these make five lines while the clock is not moved; the
        // next is refused.
        Assert.Equal([0, 0, 0, 0, ChatCode.TooFast], Enumerable.Range(0, 5).Select(_ => disciple.Say(clan, "x")));

        for (var i = 0; i < 50; i++)
        {
            Time.MoveClock(TimeSpan.FromSeconds(1));
            Assert.Equal(0, leader.Say(clan, $"{i}"));
        }

        var page = leader.Chat(ChatHttp.History, clan).Lines;
        // There are 55 lines: "ab", four times "x" and the 50 numbers. A page holds 50, and asking
        // from its oldest line gives the other five.
        Assert.Equal((50, 5), (page.Count, leader.Chat(ChatHttp.History, clan, line: page[^1].Id).Lines.Count));
        Time.MoveClock(TimeSpan.FromDays(31));
        Assert.Empty(leader.Chat(ChatHttp.History, clan).Lines);
    }

    /// <summary>
    /// Needs a player who is in a clan, and waits until the chat has joined its group. The tap on
    /// sendBtn opens the input; a line is sent with okBtn or Enter.
    /// </summary>
    private static ClanChatNode OpenChat()
    {
        PlayUntil(() => Own.timStatus == ClanTimStatus.Join);
        Frames(2);
        var chat = Open(new ClanSceneWindow(Own)).viewNode.chatNode;
        Play(1);
        Tap(chat.sendBtn);
        return chat;
    }

    /// <summary>Frames don't wait for a long poll, so this waits for real time.</summary>
    private static void AwaitLines(ClanChatNode chat, int count)
    {
        // Stops at the count or after two minutes. The assertion then fails for too few lines and
        // for too many.
        for (var watch = Stopwatch.StartNew(); chat.finalMessages.Count < count && watch.Elapsed.TotalMinutes < 2;)
            Frames(1);
        Assert.Equal(count, chat.finalMessages.Count);
    }
}
