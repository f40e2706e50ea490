namespace Bake.Checks;

/// <summary>Books, their property sets, and the sects that sell them.</summary>
internal sealed class BookRules : ContentRules
{
    protected override void Check()
    {
        Need("book.property.1", "book.unlockCostBySectBook.0", "book.config.*.name", "book.config.*.desc");
        Link("book.config.*.bullet", "bullet.config");
        Link("book.property.*.list.*", "book.config");
        Link("sect.config.*.book.list.*", "book.config");
    }
}
