using Google.Protobuf.Collections;

namespace Game.Events;

/// <summary>
/// A table of an event's configuration. A protobuf message derives from it and passes its own entries on in <see cref="reload"/>.
/// </summary>
public abstract class TicketTable : NSConfigObject
{
    public virtual void reload() { }
}

/// <summary>The tasks of an event with tickets.</summary>
public class TicketTaskConfig : TicketTable
{
    public IReadOnlyDictionary<int, EventTaskConfig> tasks { get; internal set; } = new Dictionary<int, EventTaskConfig>();

    /// <summary>The rewards for claiming numbers of tasks; an event may have none.</summary>
    public IReadOnlyDictionary<int, EventTaskStageConfig> stage { get; private set; } = new Dictionary<int, EventTaskStageConfig>();

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        tasks = parameters.objectDictValueByDict<EventTaskConfig>("tasks");

    /// <param name="boxes">The lucky boxes that are added to every task's reward.</param>
    protected void Reload<TTask, TStage>(
        MapField<int, TTask> tasks, MapField<int, TStage> stages, MapField<string, ProtobufLuckyBoxConfig> boxes)
        where TTask : EventTaskConfig where TStage : EventTaskStageConfig
    {
        tasks.Reload((id, task) => task.reload(id, boxes));
        stages.Reload(static (id, stage) => stage.reload(id));
        (this.tasks, stage) = (tasks.As<TTask, EventTaskConfig>(), stages.As<TStage, EventTaskStageConfig>());
    }
}

/// <summary>The goods that can be had for the event's tickets.</summary>
public class TicketExchangeConfig : TicketTable
{
    /// <summary>The fields that a message has for a page.</summary>
    public interface IPage
    {
        int Id { set; }
        string Name { get; }
        RepeatedField<int> Categories { get; }
    }

    /// <summary>The fields that a message has for a category.</summary>
    public interface ICategory
    {
        int Id { get; set; }
        string Name { get; }
    }

    public IReadOnlyDictionary<int, ExchangeCellConfig> cells { get; private set; } = new Dictionary<int, ExchangeCellConfig>();

    /// <summary>The shop's pages from left to right; a single one without a name where the event has no pages.</summary>
    public IReadOnlyList<ExchangePage> pages { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters) => Read<ExchangeCellConfig>(parameters, "categories");

    protected void Read<TCell>(Dictionary<string, object?>? parameters, string categoriesKey) where TCell : ExchangeCellConfig, new()
    {
        var names = parameters.dictionaryValue(categoriesKey) ?? [];
        cells = parameters.objectDictValueByDict<TCell>("cells").As<TCell, ExchangeCellConfig>();
        pages = [new("", [.. names.Select(entry => Category(
            ObjectConvert.toInt(entry.Key), (entry.Value as Dictionary<string, object?>).stringValue("name", "")!))])];
    }

    protected void Reload<TCell, TCategory, TPage>(
        MapField<int, TCell> cells, MapField<int, TCategory> categories, MapField<int, TPage> pages)
        where TCell : ExchangeCellConfig where TCategory : ICategory where TPage : IPage
    {
        Reload(cells);
        categories.Reload(static (id, category) => category.Id = id);
        pages.Reload(static (id, page) => page.Id = id);
        this.pages = [.. pages.InOrderOfIds().Select(page => new ExchangePage(
            page.Name, [.. categories.Pick(page.Categories).Select(category => Category(category.Id, category.Name))]))];
    }

    /// <summary>For an event without categories: puts all goods on one page.</summary>
    protected void Reload<TCell>(MapField<int, TCell> cells) where TCell : ExchangeCellConfig
    {
        cells.Reload(static (id, cell) => cell.reload(id));
        this.cells = cells.As<TCell, ExchangeCellConfig>();
        pages = [new("", [Category(0, "")])];
    }

    private ExchangeCategory Category(int id, string name) =>
        new(id, name, [.. cells.Values.Where(cell => cell.categoryId == id).OrderBy(static cell => cell.order)]);
}

/// <param name="Name">Source text that is translated when shown; empty for none.</param>
public sealed record ExchangePage(string Name, IReadOnlyList<ExchangeCategory> Categories);

/// <param name="Id">Some categories have cards of their own: <see cref="FlowerExchangeCategory"/>.</param>
/// <param name="Name">Source text that is translated when shown; empty for none.</param>
public sealed record ExchangeCategory(int Id, string Name, IReadOnlyList<ExchangeCellConfig> Cells);

/// <summary>The event's packs.</summary>
public class TicketPackConfig : TicketTable
{
    public IReadOnlyDictionary<int, EventPackConfig> cells { get; internal set; } = new Dictionary<int, EventPackConfig>();

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        cells = parameters.objectDictValueByDict<EventPackConfig>("cells");

    protected void Reload<TCell>(MapField<int, TCell> cells, Action<int, TCell> reload) where TCell : EventPackConfig
    {
        cells.Reload(reload);
        this.cells = cells.As<TCell, EventPackConfig>();
    }
}
