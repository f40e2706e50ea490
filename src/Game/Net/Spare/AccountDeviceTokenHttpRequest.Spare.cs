/*
 * The token goes into the body before the parameterless request sends it.
 */
namespace Game.Net;

partial class AccountDeviceTokenHttpRequest
{
    public void request(string deviceToken)
    {
        body.DeviceToken = deviceToken;
        request();
    }
}
