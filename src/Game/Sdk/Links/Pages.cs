namespace Game.Sdk;

/// <summary>Opens web pages. An address under ".example" is never opened: the legal pages are shown as texts of the game instead.</summary>
public static class Pages
{
    public static void Open(string address)
    {
        var isReal = IsReal(address);
        if (isReal && !Failures.Has("page"))
            Device.OpenPage(address);
        else if (!isReal && LegalPageAt(address) is { } page)
            PopupManager.Instance.ShowWindow(new LegalWindow(page));
        else
            Toast.Show("这个网页打不开：{0}", Markup.Escape(address));
    }

    public static bool IsReal(string address) => Uri.TryCreate(address, UriKind.Absolute, out var uri) && !IsExample(uri.Host);

    /// <param name="host">Or a mail address.</param>
    public static bool IsExample(string host) => host.TrimEnd('.', ' ').EndsWith(".example", StringComparison.OrdinalIgnoreCase);

    private static string? LegalPageAt(string address) =>
        address == UrlUtils.GamePrivacyPolicyUrl ? HttpConfig.IsRemote ? "LegalPrivacyAway" : "LegalPrivacy"
        : address == UrlUtils.GameTermsOfUseUrl ? "LegalTerms"
        : address == UrlUtils.GameAutoSubUrl ? "LegalCards"
        : null;
}
