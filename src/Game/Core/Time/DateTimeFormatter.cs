/*
 * Turns a count of seconds into a short text and keeps that text until it would read differently.
 * GetFormatString is the way in: UpdateDisplay splits the seconds into _currentDisplay, Write
 * builds the text from it, and GetTimeString hands it out. Setters mark a formatter dirty and
 * ChangeLanguage raises a static counter; either one makes the next call write the text again.
 * CreateFormatter takes instances from the pool to which Dispose returns them.
 */
using System.Text;
using static Game.Core.DateTimeFormatMaxUnit;

namespace Game.Core;

/// <summary>
/// Formats a remaining or elapsed time: "2天3小时" or "01:05:09". Screens use it in every frame, so the text is only
/// renewed when a visible part has changed.
/// </summary>
public sealed class DateTimeFormatter : IDisposable
{
    public const int MaxUnitCount = 4;

    public static readonly int[] WeekUnits = [IC.OneWeek, IC.OneDay, IC.OneHour, IC.OneMinute];
    public static readonly int[] DayUnits = [IC.OneDay, IC.OneHour, IC.OneMinute, IC.OneSecond];
    public static readonly int[] HourUnits = [IC.OneHour, IC.OneMinute, IC.OneSecond];
    public static readonly int[] MinuteUnits = [IC.OneMinute, IC.OneSecond];

    /// <summary>
    /// Auto has no entry, so UpdateDisplay chooses a real unit first. Each array must keep the
    /// order of its names in UnitStringMap, since one index serves both.
    /// </summary>
    public static readonly Dictionary<DateTimeFormatMaxUnit, int[]> UnitMap = new()
    {
        [Week] = WeekUnits, [Day] = DayUnits, [Hour] = HourUnits, [Minute] = MinuteUnits,
    };

    private static readonly Queue<DateTimeFormatter> formatterPools = [];
    private static int language;

    private readonly int[] _currentDisplay = new int[MaxUnitCount];
    private readonly StringBuilder _stringBuilder = new();
    private string _currentString = "";
    private bool _isDirty;
    private bool isPooled;
    /// <summary>
    /// The value of language when the text was last written. It starts at 0, while the static
    /// constructor raises the counter to 1, so a new formatter counts as outdated.
    /// </summary>
    private int writtenLanguage;

    static DateTimeFormatter() => ChangeLanguage();

    public DateTimeFormatter(
        DateTimeFormatMaxUnit maxUnit, DateTimeFormatType formatType = DateTimeFormatType.Normal, int unitCount = 3) =>
        Reset(maxUnit, formatType, unitCount);

    /// <summary>
    /// These are shared by all callers: a changed setting shows everywhere, and Dispose would put
    /// one in the pool, to be reset for someone else. For 93784 seconds, Default2Unit gives 1 day
    /// and 2 hours.
    /// </summary>
    public static DateTimeFormatter Default { get; } = new(Day, DateTimeFormatType.Normal, 4);
    public static DateTimeFormatter Default2Unit { get; } = new(Day, DateTimeFormatType.Normal, 2);
    public static DateTimeFormatter Default1Unit { get; } = new(Day, DateTimeFormatType.Normal, 1);
    public static DateTimeFormatter ClockHour { get; } = new(Hour, DateTimeFormatType.Clock, 3);
    public static DateTimeFormatter ClockMinute { get; } = new(Minute, DateTimeFormatType.Clock, 2);

    public static string[] WeekStrings { get; private set; } = [];
    public static string[] DayStrings { get; private set; } = [];
    public static string[] HourStrings { get; private set; } = [];
    public static string[] MinuteStrings { get; private set; } = [];
    public static Dictionary<DateTimeFormatMaxUnit, string[]> UnitStringMap { get; private set; } = [];
    public static string ZeroSecondTime { get; private set; } = "";

    public DateTimeFormatMaxUnit MaxUnit { get; set => Set(out field, value); }
    public DateTimeFormatType FormatType { get; set => Set(out field, value); }

    /// <summary>Number of units that are shown, not counting zeros. Smaller units are dropped, not rounded.</summary>
    public int UnitCount { get; set => Set(out field, value); }

    public int Ticks { get; set => Set(out field, value); }
    public int[] Units { get; set; } = [];
    public string[] UnitStrings { get; set; } = [];

    /// <summary>A sentence around the time, which replaces "{0}".</summary>
    public string FormatString { get; set => Set(out field, value); } = "";

    /// <summary>A formatter from the pool. Return it with <see cref="Dispose"/> when the screen closes.</summary>
    public static DateTimeFormatter CreateFormatter(
        DateTimeFormatMaxUnit maxUnit, DateTimeFormatType formatType = DateTimeFormatType.Normal, int unitCount = 3)
    {
        if (!formatterPools.TryDequeue(out var formatter))
            return new DateTimeFormatter(maxUnit, formatType, unitCount);
        // Otherwise the next Dispose would take it for already returned and not put it back.
        formatter.isPooled = false;
        formatter.Reset(maxUnit, formatType, unitCount);
        return formatter;
    }

    public string GetFormatString(int ticks)
    {
        if (ticks == Ticks && !_isDirty && writtenLanguage == language)
            return GetTimeString();

        // Must be read before Ticks is set, since that setter marks the formatter dirty as well;
        // read later, the text would be rebuilt for each new second.
        var isStale = _isDirty || writtenLanguage != language;
        Ticks = ticks;
        // UpdateDisplay stands first because it must run even when the text is stale: Write relies
        // on the units and names that it sets.
        if (UpdateDisplay() || isStale)
            Write();
        _isDirty = false;
        writtenLanguage = language;
        return GetTimeString();
    }

    /// <summary>
    /// The text is empty after a reset and, without a sentence, when Normal or Colon finds no unit
    /// above zero.
    /// </summary>
    public string GetTimeString() => _currentString.Length > 0 ? _currentString : ZeroSecondTime;

    public void Reset(DateTimeFormatMaxUnit maxUnit, DateTimeFormatType formatType, int unitCount)
    {
        _currentString = "";
        FormatString = "";
        Array.Clear(_currentDisplay);
        // The setters called here mark the formatter dirty, so the old Ticks cannot make
        // GetFormatString skip the first writing.
        SetFormatType(maxUnit, formatType, unitCount);
    }

    public void SetFormatType(DateTimeFormatMaxUnit maxUnit, DateTimeFormatType formatType, int unitCount)
    {
        MaxUnit = maxUnit;
        FormatType = formatType;
        UnitCount = unitCount;
    }

    public void Dispose()
    {
        // Returned twice, it would be used by two screens at once.
        if (isPooled)
            return;
        isPooled = true;
        formatterPools.Enqueue(this);
    }

    /// <summary>Drops the unused formatters.</summary>
    public static void Clear() => formatterPools.Clear();

    /// <summary>Reads the unit names of the new language; every formatter renews its text.</summary>
    public static void ChangeLanguage()
    {
        var texts = LocalizableDataHandler.Instance;
        WeekStrings = [texts.TimeUnitW, texts.TimeUnitD, texts.TimeUnitH, texts.TimeUnitM];
        DayStrings = [texts.TimeUnitD, texts.TimeUnitH, texts.TimeUnitM, texts.TimeUnitS];
        HourStrings = [texts.TimeUnitH, texts.TimeUnitM, texts.TimeUnitS];
        MinuteStrings = [texts.TimeUnitM, texts.TimeUnitS];
        UnitStringMap = new()
        {
            [Week] = WeekStrings, [Day] = DayStrings, [Hour] = HourStrings, [Minute] = MinuteStrings,
        };
        ZeroSecondTime = $"0{texts.TimeUnitS}";
        language++;
    }

    private void Set<T>(out T setting, T value)
    {
        // Marks it dirty even when the value is the same, so assigning a setting in each frame
        // makes the text be written in each frame.
        setting = value;
        _isDirty = true;
    }

    /// <summary>Splits the seconds into units and returns whether a visible one has changed.</summary>
    private bool UpdateDisplay()
    {
        var unit = MaxUnit != Auto ? MaxUnit
            : Ticks < IC.OneDay ? Hour
            : Ticks < IC.OneWeek ? Day
            : Week;
        // Comparing references is enough, because the arrays in UnitMap are shared.
        var changed = Units != UnitMap[unit];
        Units = UnitMap[unit];
        UnitStrings = UnitStringMap[unit];

        var (unitsLeft, rest) = (UnitCount, Ticks);
        // Runs over all slots, so those past the table or the unit count go back to 0. A zero uses
        // up no count: 86700 seconds from Day with two units give 1, 0, 5, which reads as 1 day
        // and 5 minutes.
        for (var i = 0; i < MaxUnitCount; i++)
        {
            var value = 0;
            if (i < Units.Length && unitsLeft > 0)
                (value, rest) = Math.DivRem(rest, Units[i]);
            if (value > 0)
                unitsLeft--;
            changed |= _currentDisplay[i] != value;
            _currentDisplay[i] = value;
        }
        return changed;
    }

    private void Write()
    {
        _stringBuilder.Clear();
        switch (FormatType)
        {
            case DateTimeFormatType.Normal:
                for (var i = 0; i < MaxUnitCount; i++)
                {
                    if (_currentDisplay[i] > 0)
                        _stringBuilder.Append(_currentDisplay[i]).Append(UnitStrings[i]);
                }
                break;
            // Only the first two slots are printed, as weeks and days, so MaxUnit must be Week
            // itself; Auto is refused even when it has chosen weeks.
            case DateTimeFormatType.Space when MaxUnit == Week && UnitCount <= 2:
                var texts = LocalizableDataHandler.Instance;
                AppendSpaced(_currentDisplay[0], texts.TimeUnitWeek, texts.TimeUnitWeeks);
                AppendSpaced(_currentDisplay[1], texts.TimeUnitDay, texts.TimeUnitDays);
                break;
            case DateTimeFormatType.Space:
                Log.Error("DateTimeFormatter not supported");
                _currentString = "";
                return;
            case DateTimeFormatType.Colon:
                foreach (var value in _currentDisplay)
                {
                    if (value > 0)
                        _stringBuilder.Append(_stringBuilder.Length > 0 ? ":" : "").Append(value);
                }
                break;
            case DateTimeFormatType.Clock:
                // Goes by position and keeps zeros. The first unit has no upper limit: ClockMinute
                // gives 65:09 for 3909 seconds.
                for (var i = 0; i < MaxUnitCount && i < UnitCount; i++)
                    _stringBuilder.Append(i > 0 ? ":" : "").Append(_currentDisplay[i] < 10 ? "0" : "").Append(_currentDisplay[i]);
                break;
        }

        // ToString makes a new string at each writing, so equal times share one copy. The finished
        // sentence is not shared.
        _currentString = UniqueString.Intern(_stringBuilder.ToString());
        if (FormatString.Length > 0)
            _currentString = string.Format(FormatString, _currentString);
    }

    private void AppendSpaced(int value, string one, string many)
    {
        if (value > 0)
            _stringBuilder.Append(value).Append(' ').Append(value == 1 ? one : many);
    }
}
