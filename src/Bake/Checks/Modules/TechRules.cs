using Game.Battle;

namespace Bake.Checks;

/// <summary>Techs and their pools. Every book has the tech of its id, so a pool is one way to each book's skill.</summary>
internal sealed class TechRules : ContentRules
{
    protected override void Check()
    {
        Need("tech.config.*.name", "tech.config.*.desc");
        Link("tech.config.*.list.*", "tech.config");
        Link("tech.pool.*.*", "tech.config");
        Link("tech.config.?", "tech.pool.*.*");
        Link("book.config.?", "tech.config");
        foreach (var (id, at) in Tables.Named("tech.config.?"))
            Class<TechSkill>($"TechSkill{id}", at);

        var books = Tables.Named("book.config.?").ToList();
        foreach (var (id, at) in books)
            Class<BookSkill>($"BookSkill{id}", at);

        var reached = books.Select(static book => $"BookSkill{book.Name}").ToHashSet();
        var skills = typeof(BookSkill).Assembly.GetTypes()
            .Where(static type => !type.IsAbstract && type.IsAssignableTo(typeof(BookSkill)));
        foreach (var table in Tables.At("book.config"))
        {
            foreach (var skill in skills.Where(skill => !reached.Contains(skill.Name)))
                Refuse(table, $"no book reaches the class '{skill.Name}'");
        }
    }
}
