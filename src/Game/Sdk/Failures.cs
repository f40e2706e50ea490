namespace Game.Sdk;

/// <summary>Simulates failures of outside services: <c>./play --fail ad-load,share</c>. Without this option nothing fails.</summary>
public sealed class Failures : SingletonData<Failures>
{
    public static readonly string[] Names =
    [
        "ad-start", "ad-load", "ad-show", "pay-start", "pay-declined", "pay-silent", "pay-late", "stats-start", "attribution",
        "link-make", "share", "mail", "page", "chat-login", "chat-send",
    ];

    private string[] failing = [];

    public static bool Has(string step) => Instance.failing.Contains(step);

    /// <summary>Makes these steps fail, and no others.</summary>
    public static void Set(params string[] steps) => Instance.failing = Checked(steps);

    /// <exception cref="FormatException">One of the names is unknown.</exception>
    public static string[] Checked(string[] steps) => steps.Except(Names).FirstOrDefault() is { } unknown
        ? throw new FormatException($"'{unknown}' can't fail; these can: {string.Join(", ", Names)}")
        : steps;

    protected override void OnInit() { }
}
