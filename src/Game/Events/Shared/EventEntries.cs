using Google.Protobuf.Collections;

namespace Game.Events;

// Several events have configurations with the same fields, each in a protobuf message of its own. The code for them is written
// once, here: the event's message derives from the class and implements its IFields, which the generated properties already
// fulfil.

/// <summary>
/// An event with tasks, an exchange and packs, which are renewed by days and weeks. It is read from a protobuf message or from
/// JSON.
/// </summary>
public partial class ScheduledEventConfig : NSConfigObject
{
    public interface IFields
    {
        int Id { set; }
        int UnlockId { get; }
        int OpenId { get; }
        int OpenByDay { get; }
        int OpenBySevenDay { get; }
        bool HasDisplay { get; }
        bool Display { get; }
        int Order { get; }
        string Name { get; }
        int MaxDay => 0;
        HDAppearanceConfig Appearance { get; }
        RepeatedField<string> ActiveModule { get; }
    }

    /// <summary>The id of its condition in unlockSystem.json; 0 for none.</summary>
    [Read] public int unlockId { get; private set; }

    /// <summary>The ids of the times in open.json for the run, the day and the week.</summary>
    [Read("open")] public int openId { get; private set; }
    [Read("openByDay")] public int openByDayId { get; private set; }
    [Read("openBySevenDay")] public int openBySevenDayId { get; protected set; }

    /// <summary>Whether the event is in the list of events. It is, unless the file says no.</summary>
    [Read] public bool display { get; private set; } = true;

    [Read] public int order { get; private set; }

    /// <summary>Source text that is translated when shown.</summary>
    [Read] public string name { get; private set; } = "";

    [Read] public int maxDay { get; private set; }

    [Read] public HDAppearanceConfig appearance { get; private set; } = new();

    [Read] public List<string> activeModule { get; private set; } = [];

    [Read] public TicketTaskConfig task { get; protected set; } = new();

    [Read] public TicketExchangeConfig exchange { get; protected set; } = new();

    [Read] public TicketPackConfig pack { get; protected set; } = new();

    /// <summary>Takes over the message's fields.</summary>
    protected void ReloadLooks(int id)
    {
        var fields = (IFields)this;
        fields.Id = this.id = id;
        (unlockId, openId, openByDayId, openBySevenDayId) =
            (fields.UnlockId, fields.OpenId, fields.OpenByDay, fields.OpenBySevenDay);
        (display, order, name, maxDay) = (!fields.HasDisplay || fields.Display, fields.Order, fields.Name, fields.MaxDay);
        (appearance, activeModule) = (fields.Appearance ?? new(), [.. fields.ActiveModule]);
        appearance.reload();
    }

    protected void ReloadShops(TicketTaskConfig? task, TicketExchangeConfig? exchange, TicketPackConfig? pack)
    {
        (this.task, this.exchange, this.pack) = (task ?? new(), exchange ?? new(), pack ?? new());
        this.task.reload();
        this.exchange.reload();
        this.pack.reload();
    }
}
