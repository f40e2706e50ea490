/*
 * Keeps reminders in a dictionary under one lock and mirrors it as JSON in the player's key-value
 * store. OnInit loads them and discards what fell due meanwhile; after Initialize, Ring runs about
 * once a second, takes the due ones and notifies only if the game isn't in front. Creating and
 * cancelling write the store, but TakeDue changes memory alone, so the next load may meet old
 * entries and settles them again.
 */
using System.Globalization;

namespace Game.Sdk;

/// <summary>
/// Reminders, stored by id in the profile. A reminder that is due while the game is in the background becomes a desktop notification; while
/// it is in front or closed, the reminder is dropped.
/// </summary>
public sealed partial class NotificationManager : SingletonData<NotificationManager>
{
    private const string StoreKey = "reminders";

    private readonly Lock gate = new();
    private readonly Dictionary<int, Reminder> reminders = [];
    private ITimer? timer;

    private static long Now => Time.Clock.GetUtcNow().ToUnixTimeSeconds();

    public void Initialize()
    {
        var second = TimeSpan.FromSeconds(1);
        // When frames drive the clock, reminders must follow the same clock; otherwise Ring runs
        // on a pool thread, which is why the dictionary needs the gate. A second call keeps the
        // existing system timer.
        if (Time.FramesDriveTheClock)
            UITimers.Add(1, 0, Ring);
        else
            timer ??= TimeProvider.System.CreateTimer(_ => Ring(), null, second, second); // no frames run in a minimised window
    }

    /// <param name="time">Seconds from now.</param>
    public void CreateScheduledNotifications(int time, string title, string text, int id) =>
        CreateRepeatingScheduledNotifications(time, 0, title, text, id);

    public void CreateRepeatingScheduledNotifications(int firstTriggerInSeconds, int intervalSeconds, string title, string text, int id)
    {
        // Writing by id replaces a pending reminder with the same id, including its interval.
        lock (gate)
            reminders[id] = new Reminder(Now + firstTriggerInSeconds, intervalSeconds, title, text);
        Save();
    }

    public void CancelNotification(int id)
    {
        lock (gate)
        {
            // Save enters the gate again, which Lock allows on the thread that holds it. An
            // unknown id causes no write.
            if (reminders.Remove(id))
                Save();
        }
    }

    protected override void OnInit()
    {
        foreach (var (id, stored) in JsonParse.DeserializeObject(KeyValueStore.Player.Get(StoreKey)) ?? [])
        {
            // An entry that isn't an object or whose id isn't an integer is skipped; the others
            // still load.
            if (stored is Dictionary<string, object?> one && int.TryParse(id, CultureInfo.InvariantCulture, out var number))
                reminders[number] = Reminder.Of(one);
        }

        TakeDue(); // those of the time when the game was closed
    }

    private void Ring()
    {
        foreach (var reminder in TakeDue())
        {
            if (!Device.Services.IsInFront)
                Device.Services.Notify(reminder.Title is "" ? CommonConfig.AppName : reminder.Title, reminder.Text);
        }
    }

    private List<Reminder> TakeDue()
    {
        lock (gate)
        {
            var now = Now;
            var due = reminders.Where(pair => pair.Value.Due <= now).ToList();
            foreach (var (id, one) in due)
            {
                // The next time stays on the reminder's own grid and lies after now, so missed
                // rounds yield one notification, not several. With Due 100, Interval 60 and now
                // 250, it is 250 + 60 - 150 % 60 = 280, which is 100 + 3 * 60.
                if (one.Interval > 0)
                    reminders[id] = one with { Due = now + one.Interval - (now - one.Due) % one.Interval };
                else
                    reminders.Remove(id);
            }

            return due.ConvertAll(static pair => pair.Value);
        }
    }

    private void Save()
    {
        lock (gate)
        {
            var stored = reminders.ToDictionary(static pair => $"{pair.Key}", static pair => pair.Value.Stored);
            KeyValueStore.Player.Set(StoreKey, JsonParse.SerializeObject(stored));
        }
    }

    /// <param name="Due">Unix seconds.</param>
    /// <param name="Interval">Seconds; 0 for once.</param>
    private sealed record Reminder(long Due, int Interval, string Title, string Text)
    {
        /// <summary>
        /// The property names are the stored keys, so renaming one makes Of miss the values already
        /// saved.
        /// </summary>
        public Dictionary<string, object?> Stored =>
            new() { [nameof(Due)] = Due, [nameof(Interval)] = Interval, [nameof(Title)] = Title, [nameof(Text)] = Text };

        public static Reminder Of(Dictionary<string, object?> stored) => new(
            stored.longValue(nameof(Due)), stored.intValue(nameof(Interval)), stored.stringValue(nameof(Title), "") ?? "",
            stored.stringValue(nameof(Text), "") ?? "");
    }
}
