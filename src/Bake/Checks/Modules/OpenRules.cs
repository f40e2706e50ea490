using Game.Events;

namespace Bake.Checks;

/// <summary>Schedules that can be worked out: a wrong one would never open, or open as a fortnight, without a word.</summary>
internal sealed class OpenRules : ContentRules
{
    protected override void Check()
    {
        foreach (var row in Tables.At("open.config.*"))
        {
            var day = row["day"]?.Items.Select(number => number.AsWhole()).ToArray() ?? [];
            var isSound = row["type"]?.AsText() switch
            {
                OpenConfigType.day or OpenConfigType.week or OpenConfigType.off or "fortnight" => true,
                OpenConfigType.cycle => day is [_, > 0 and var length, var every] && length <= every,
                OpenConfigType.weekday => day.Length > 0 && day.All(one => one is >= 0 and < 7) && day.Distinct().Count() == day.Length,
                _ => false,
            };
            if (!isSound)
                Refuse(row, "a window is 'day', 'week', 'fortnight', 'off', 'cycle' with [first, length, every] or 'weekday' with days 0 to 6");
        }
    }
}
