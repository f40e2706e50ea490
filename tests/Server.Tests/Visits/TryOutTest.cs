using System.Reflection;
using System.Text.RegularExpressions;
using Google.Protobuf;

namespace Server.Tests;

/// <summary>
/// The late player tries out every button of some pages. Then the game is killed: what he did must still be there. At last he comes back when the
/// pages should be as at first, on the next day or at the next run of an event.
/// </summary>
public abstract partial class TryOutTest : PageVisitTest
{
    /// <summary>The calls that change something, but for the uploads that come by themselves.</summary>
    private static readonly HashSet<string> Deeds = [.. typeof(CallTableTests).Assembly.GetTypes().SelectMany(static type => type.GetMethods())
        .SelectMany(static method => method.GetCustomAttributes<CallAttribute>()).Select(static row => row.Path).Except(["pack/update"])];

    private readonly GameTables tables = GameTables.Load();
    private readonly List<(HttpRequest Call, string Text)> calls = [];

    /// <summary>Players and their names, by their number at the server.</summary>
    protected Dictionary<string, string> Names { get; } = [];

    /// <summary>What he types into the fields of a page, by a part of its name.</summary>
    protected Dictionary<string, string> Words { get; } = [];

    /// <param name="comesBackAfter">What he did while he grew is over then.</param>
    protected void Arrive(DateTimeOffset date, TimeSpan comesBackAfter, bool amongOthers = false)
    {
        StartServer(tables);
        HttpConfig.UseServer(World.Running.Address);
        if (amongOthers)
            Assert.True(SampleVisit.BringOthers(key => Directory.CreateDirectory(Path.Join(Folder, key)).FullName, date, TimeZoneInfo.Utc));
        SetDate(date);
        ThrowDiceAnew();
        LaunchAs(SamplePlayer.Late);
        Return(() => ComeBack(comesBackAfter));
    }

    /// <param name="folder">Of the kept texts, beside this file.</param>
    /// <param name="enters">Whether he also tries out this window.</param>
    /// <param name="pages">Asked again when he comes back.</param>
    /// <param name="gifts">What he gets before he begins.</param>
    protected void TryOut(string folder, Func<Window, bool> enters, Func<IEnumerable<Page>> pages, TimeSpan comesBackAfter, Action? gifts = null)
    {
        var walker = new Guest(this, $"Server.Tests/Visits/{folder}", enters);
        var first = Read(pages());
        gifts?.Invoke();
        ListenToCalls();
        foreach (var page in pages().ToList())
            walker.TryOut(page.Name, page.Open);

        var last = Read(pages());
        Return(KillAndComeBack);
        Compare("after a restart", last);
        Return(() => ComeBack(comesBackAfter));
        Compare("when he comes back", first);
        walker.Book.Compare();

        void Compare(string heading, Dictionary<string, List<string>> before)
        {
            foreach (var (page, lines) in Read(pages()))
            {
                var old = before.GetValueOrDefault(page) ?? [];
                List<string> changes = [.. old.Except(lines).Select(static line => $"gone: {line}"), .. lines.Except(old).Select(static line => $"new: {line}")];
                if (changes.Count > 0)
                    walker.Book[page].Note(heading, changes);
            }
        }
    }

    /// <returns>By page, what it and those behind its own tabs say.</returns>
    private static Dictionary<string, List<string>> Read(IEnumerable<Page> pages)
    {
        var read = new Dictionary<string, List<string>>();
        GoRound(pages, (page, _, view) => read[page] = [.. read.GetValueOrDefault(page) ?? [], .. PageWalker.Read(view)]);
        return read;
    }

    /// <summary>He closes what greets him, and the battle stands still: its gains would mix with those of the buttons.</summary>
    private void Return(Action comeBack)
    {
        ThrowDiceAnew();
        comeBack();
        Hub.settingData.setPowerSaving(false); // it would cover the screen while he reads
        Main.increasePauseCount();
        for (var second = 0; second < 8; second++)
        {
            Play(1, framesPerSecond: 15);
            Popups.HideAllWindow();
        }
    }

    private void ThrowDiceAnew() => (RandomSync._randomSharedInstance, tables.Chests!.Chance) = (new Random(7), new Random(7));

    private void ListenToCalls()
    {
        foreach (var request in typeof(HttpUtils).GetProperties().Select(static property => property.GetValue(HttpUtils.Instance)).OfType<HttpRequest>())
        {
            if (Deeds.Contains(request.path))
                request.packDataEvent += call => calls.Add((call, $"{call.path}{Contents(call.requestParam.body)}"));
        }
    }

    private string Contents(IMessage body)
    {
        var fields = string.Concat(body.Descriptor.Fields.InDeclarationOrder().Where(static field => field.Name != "baseinfo")
            .Select(field => $" {field.Name}={field.Accessor.GetValue(body)}"));
        return LongNumber().Replace(Names.Aggregate(fields, static (text, name) => text.Replace(name.Key, name.Value)), "..");
    }

    [GeneratedRegex(@"\d{9,}")]
    private static partial Regex LongNumber();

    /// <summary>He also notices what his buttons call the server for, and what they say when it refuses.</summary>
    private sealed class Guest(TryOutTest test, string folder, Func<Window, bool> enters) : PageWalker(folder, enters)
    {
        protected override void ThrowDiceAnew()
        {
            test.calls.Clear();
            test.ThrowDiceAnew();
        }

        protected override IEnumerable<string> Deeds() =>
            test.calls.DistinctBy(static call => call.Text.Split('/')[0]).Select(static call => call.Text); // an order takes several

        protected override HttpRequest? Called => test.calls.FirstOrDefault().Call;

        protected override string Refuse(HttpRequest call, Func<string> press)
        {
            using var line = test.LineFor(call, Fault.Refuse);
            var effect = press();
            call.initialize(); // with the server's own address
            return effect;
        }

        protected override string WordFor(string page) =>
            test.Words.FirstOrDefault(word => page.Contains(word.Key, StringComparison.Ordinal)).Value ?? base.WordFor(page);
    }
}
