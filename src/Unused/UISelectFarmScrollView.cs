using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Widgets;

namespace Fernhoof.Unused;

public class UISelectFarmScrollView : UIScrollView
{
    public override void initialize(BaseData? baseData)
    {
        base.initialize(baseData);
        requestGetFarmList();
    }

    /// <summary>Lets the server look after what stands on the farm.</summary>
    public void requestGetFarmList() => GameServer.getInstance().requestCallback<S2C_GetFarmList>(new C2S_GetFarmList(), null);
}
