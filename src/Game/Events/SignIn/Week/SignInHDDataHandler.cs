/*
 * Binds the configuration and the player data of the sign-in events to the module "signInHD";
 * EducationData reaches the data through its Instance.
 */
namespace Game.Events;

/// <summary>Calendars of live events.</summary>
public sealed class SignInHDDataHandler : SimpleDataHandler<SignInHDConfigRoot, SignInHDDataRoot, SignInHDDataHandler>
{
    public override string module => "signInHD";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
