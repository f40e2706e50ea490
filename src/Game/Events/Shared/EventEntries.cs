using Google.Protobuf.Collections;

namespace Game.Events;

// Several events have configurations with the same fields, each in a protobuf message of its own. The code for them is written
// once, here: the event's message derives from the class and implements its IFields, which the generated properties already
// fulfil.

/// <summary>
/// An event with tasks, an exchange and packs, which are renewed by days and weeks. It is read from a protobuf message or from
/// JSON.
/// </summary>
public class ScheduledEventConfig : NSConfigObject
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
    public int unlockId { get; private set; }

    /// <summary>The ids of the times in open.json for the run, the day and the week.</summary>
    public int openId { get; private set; }
    public int openByDayId { get; private set; }
    public int openBySevenDayId { get; protected set; }

    /// <summary>Whether the event is in the list of events. It is, unless the file says no.</summary>
    public bool display { get; private set; } = true;

    public int order { get; private set; }

    /// <summary>Source text that is translated when shown.</summary>
    public string name { get; private set; } = "";

    public int maxDay { get; private set; }

    public HDAppearanceConfig appearance { get; private set; } = new();

    public List<string> activeModule { get; private set; } = [];

    public TicketTaskConfig task { get; protected set; } = new();

    public TicketExchangeConfig exchange { get; protected set; } = new();

    public TicketPackConfig pack { get; protected set; } = new();

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        (unlockId, openId) = (parameters.intValue("unlockId"), parameters.intValue("open"));
        (openByDayId, openBySevenDayId) = (parameters.intValue("openByDay"), parameters.intValue("openBySevenDay"));
        (display, order, maxDay) = (parameters.boolValue("display", true), parameters.intValue("order"), parameters.intValue("maxDay"));
        name = parameters.stringValue("name", "")!;
        appearance = parameters.objectValue<HDAppearanceConfig>("appearance");
        activeModule = parameters.stringListValue("activeModule");
        task = parameters.objectValue<TicketTaskConfig>("task");
        exchange = parameters.objectValue<TicketExchangeConfig>("exchange");
        pack = parameters.objectValue<TicketPackConfig>("pack");
    }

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
