/*
 * Runs the console's mail and foe tools and hands their results to the given writer. The foe tools
 * work on the loaded configuration and write before they return; the mail tools send a request and
 * write when its answer comes. The scope holds the listeners and the mail request that this object
 * creates, so Dispose must be called when the console closes.
 */
using Messages;

namespace Game.Sdk;

/// <summary>The console's tools for mails and foes. Despite its name it is no window: each tool writes a report.</summary>
public sealed class TestWindow(Action<string> write) : IDisposable
{
    private const string Rule = "----------------------";
    private const string TestUserId = "1000001";

    private readonly Scope scope = new();
    private MailSetHttpRequest? mailSetHttpRequest;
    private int index;

    /// <summary>
    /// A new list at each call, in the order of the configuration, so working on it leaves the
    /// configuration's own list as it is.
    /// </summary>
    private static List<FoeConfig> Foes => [.. FoeDataHandler.Instance.configRoot.configList];

    /// <summary>Sends the next of four mails.</summary>
    public void testMailSet1()
    {
        // Created at the first use and kept, so its listeners are attached once and each answer is
        // written once.
        if (mailSetHttpRequest == null)
        {
            mailSetHttpRequest = new MailSetHttpRequest();
            mailSetHttpRequest.initialize();
            scope.Defer(mailSetHttpRequest.discard);
            ReportAnswers(mailSetHttpRequest);
        }

        mailSetHttpRequest.body.Data = MakeMail(index, NTPManager.Instance.time, AccountDataHandler.Instance.dataRoot.userId ?? "");
        mailSetHttpRequest.request();
        // Moves on without waiting for the answer: 0, 1, 2, 3, then 0 again.
        index = (index + 1) % 4;
    }

    public void testMailGet()
    {
        // Listens before sending, so the answer can't be missed. The request belongs to HttpUtils
        // and is therefore not discarded here.
        ReportAnswers(HttpUtils.Instance.mailGetRequest);
        HttpUtils.Instance.mailGetRequest.request();
    }

    /// <summary>Groups foes of equal basic properties: prints the groups as configuration, then the group of each foe.</summary>
    public void testAllFoeProperty()
    {
        List<TestFoePropertyObject> groups = [];
        foreach (var foe in Foes)
        {
            // The test has an effect: check adds the foe to the group it matches. Exists stops at
            // the first match, so a foe joins one group at most.
            if (!groups.Exists(group => group.check(foe)))
                groups.Add(new TestFoePropertyObject(foe));
        }

        // Sorting comes before numbering, because the places in this list become the property
        // numbers below. Groups of one category keep the order in which they were found.
        groups = [.. groups.OrderBy(static group => group.category)];
        List<string> lines = [Rule, .. groups.Select(static (group, place) => group.log1(place + 1)), Rule];
        foreach (var foe in Foes)
        {
            // Finds a group for each foe, as the loop above has put every one into a group.
            var place = groups.FindIndex(group => group.ids.Contains(foe.id));
            // Written only where the foe's name differs from the group's. In a group named "A", a
            // foe "B" gets enemyName = "B", and one without a name gets an empty text.
            var enemy = groups[place].enemyName == (foe.basic.enemyName ?? "") ? "" : $"enemyName = \"{foe.basic.enemyName}\", ";
            lines.AddRange($"-----小怪:{foe.id}-----", $"basic = {{property = {place + 1}, {enemy}}},");
        }

        write(string.Join('\n', lines));
    }

    /// <summary>Prints the kinds of foe with their healths, in bands of a power of ten.</summary>
    public void ListFoesByHealth()
    {
        List<string> lines = [];
        // Eight bands: 0 to 10, 10 to 100, and so on up to 100,000,000. The lower bound belongs to
        // the band, so health 10 is in the second; a health of 100,000,000 or more is not listed.
        for (var (min, max) = (0, 10); max <= 100_000_000; (min, max) = (max, max * 10))
        {
            var band = new TestStageByHealthObject(min, max);
            Foes.ForEach(foe => band.checkFoe(foe));
            if (band.objs.Count > 0)
                lines.Add($"----- {min} to {max} -----");
            lines.AddRange(
                band.objs.Select(static kind => $"{kind.config.id} {kind.config.basic.className}: {string.Join(", ", kind.healths)}"));
        }

        write(string.Join('\n', lines));
    }

    public void Dispose() => scope.Dispose();

    private static MailSetQuery MakeMail(int index, int now, string userId)
    {
        MailSetQuery mail = index switch
        {
            0 => new() { Desc = "测试邮件内容", EndTime = now + 30, Order = 1, Forever = true, Rewards = { ["gem"] = 200 } },
            1 => new()
            {
                Desc = $"测试邮件内容1:{userId}", UserIds = { userId }, EndTime = now + 3600, Order = 1, Rewards = { ["equipment4400"] = 1 },
            },
            2 => new() { Desc = "测试邮件内容2", EndTime = now + 86400, Rewards = { ["gem"] = 2000 } },
            _ => new() { Desc = "测试邮件内容3", UserIds = { TestUserId }, EndTime = now + 30, Rewards = { ["equipment1400"] = 2 } },
        };
        mail.Name = index == 0 ? "测试邮件" : $"测试邮件{index}";
        // Follows from the receivers: mails 0 and 2 name none and go to "all", while 1 and 3 go to
        // "crowd".
        mail.Range = mail.UserIds.Count == 0 ? "all" : "crowd";
        // Lies in the past, so the mail has already begun when it is sent. Mail 0 thus spans 35
        // seconds, from now - 5 to now + 30.
        mail.BeginTime = now - 5;
        return mail;
    }

    /// <summary>
    /// Fresh drops the listeners that an earlier call attached for the same request; without it, a
    /// second press of "Fetch mail" would write each answer twice.
    /// </summary>
    private void ReportAnswers(HttpRequest request) => scope.Fresh(request).Listen(request, it =>
    {
        it.requestSuccEvent += done => write($"{done.path}: {done.responseParam.body}");
        it.requestFailEvent += done => write($"{done.path} failed with status {done.responseParam.status}");
    });
}
