using Game.Events;

namespace Bake.Checks;

/// <summary>Valid schedules: the game would silently never open an event with a wrong one, or open it for a fortnight.</summary>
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
