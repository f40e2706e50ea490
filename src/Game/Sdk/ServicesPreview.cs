/*
 * Registers each window with Open under a name, as a factory. The two privacy entries differ only
 * in their text key, and the tea break's callback ignores its argument.
 */
namespace Game.Sdk;

/// <summary>The screens that replace outside services.</summary>
public sealed class ServicesPreview : PlayerPreview
{
    public ServicesPreview() : base(SamplePlayer.Mid)
    {
        Open("privacy", () => new LegalWindow("LegalPrivacy"));
        Open("privacy at somebody else's server", () => new LegalWindow("LegalPrivacyAway"));
        Open("terms of use", () => new LegalWindow("LegalTerms"));
        Open("the debug console", () => new ConsoleWindow());
        Open("a tea break", () => new TeaBreakWindow(static _ => { }));
    }
}
