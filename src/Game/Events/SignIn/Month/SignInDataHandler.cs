/*
 * Binds the sign-in's config and data root to one module name, reached through Instance.
 */
namespace Game.Events;

/// <summary>The calendar of the month.</summary>
public sealed class SignInDataHandler : SimpleDataHandler<SignInConfigRoot, SignInDataRoot, SignInDataHandler>
{
    public override string module => "signIn";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
